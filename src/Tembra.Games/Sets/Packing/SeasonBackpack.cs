namespace Tembra.Games.Sets.Packing;

/// <summary>A backpack for a trip round the year, out of which peeks whatever has been packed.</summary>
public static class SeasonBackpack
{
    public const float Height = 2.7f;

    public static readonly Line Story = new(
        "We are packing for a trip through the seasons!",
        "¡Estamos empacando algo de cada estación del año!"
    );

    public static readonly Vector2 Feet = new(0, -3.6f);

    private const float Step = 0.42f;

    public static SceneObject Backpack(this Stage stage) => stage.Standing(Pictures.Backpack, Feet, Height);

    public static void KeepsPacked(this Stage stage, SceneObject backpack) =>
        stage.Earns(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    Feet + new Vector2(round.FromMiddle(Step), Height - 0.1f + round.Index % 2 * 0.12f),
                    size: 0.9f,
                    backpack,
                    order: -1 - round.Index
                ),
            Sounds.Pop
        );
}
