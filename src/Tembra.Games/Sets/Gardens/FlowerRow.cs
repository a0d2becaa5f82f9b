namespace Tembra.Games.Sets.Gardens;

/// <summary>A row of little heaps of earth, out of which a flower comes up with each right answer.</summary>
public static class FlowerRow
{
    public const float Step = 1.9f;

    public static void GrowsFlowers(this Stage stage, float level) =>
        stage.Earns(round => stage.Flower(round, level), Sounds.Pop);

    /// <summary>The flower of one round, on its heap.</summary>
    public static SceneObject Flower(this Stage stage, StagedRound round, float level)
    {
        var place = new Vector2(stage.InRow(round, Step), level);
        stage.Prop(OutdoorArt.Soil, place, size: 1.2f, order: 21);
        return stage.Standing(round.Index % 2 == 0 ? Pictures.Sunflower : Pictures.Tulip, place, size: 1.5f, order: 20);
    }
}
