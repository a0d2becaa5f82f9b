namespace Tembra.Games.Guided.Game354;

/// <summary>On the savanna, the child finds each animal by its body, and it joins a parade.</summary>
public sealed class Game354Scene() : GuidedScene(354, Setting.Savanna, new AnimalBodies(level: 2))
{
    private const float Step = 1.9f;

    public override Sprite Icon => Pictures.Giraffe;
    protected override Line Story => new("The animals are having a parade!", "¡Los animales van a hacer un desfile!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_354_ChallengeController());
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Brown),
                Size = new(2.6f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        foreach (var side in (float[])[-1, 1])
            stage.Standing(Pictures.Flag, new Vector2(4.2f * side, -2.2f), size: 1.8f);
        stage.Earns(
            round =>
                stage
                    .Standing(round.Lesson.Right[0].Picture, new Vector2(Step * round.Index - 3.4f, -1), size: 1.8f)
                    .Animated(Motions.Breathe),
            Sounds.Drum
        );
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }
}
