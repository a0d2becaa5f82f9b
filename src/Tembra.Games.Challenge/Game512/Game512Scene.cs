namespace Tembra.Games.Challenge.Game512;

/// <summary>On the ice, the child finds both blocks that show a number: its numeral and its dots.</summary>
public sealed class Game512Scene() : ChallengeScene(512, Setting.Ice, new TwoWaysToShow(level: 2))
{
    protected override Line Story =>
        new("The penguin's numbers have frozen in the ice!", "¡Los números del pingüino se congelaron en el hielo!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_512_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.IceBlock,
                Layout = Layout.Ground(-3.6f),
            }
        );

        var penguin = stage.Decoration(Pictures.Penguin, new Vector2(-3.5f, -1.3f), size: 1.9f);
        stage.Every(round => round.Correct.Before).Play(penguin, Motions.Hop);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAnswer);
        var thawed = stage.Earns(
            round => stage.Standing(BothWays(round), new Vector2(-2.1f + 0.9f * round.Index, -1.25f), size: 1.3f),
            Sounds.Hop
        );
        foreach (var (round, block) in stage.Rounds.Zip(thawed))
            stage
                .Ending.Before.Move(block, new Vector2(stage.InRow(round, step: 1.9f), -3.6f), 0.8)
                .Scale(block, 1.75f, 0.8);
    }

    /// <summary>The two blocks that the child has found, one on the other.</summary>
    private static Sprite BothWays(StagedRound round)
    {
        Sprite[] blocks =
        [
            .. round.Lesson.Right.Select(choice => Holders.Block(Hue.At(round.Number)).With(choice.Picture)),
        ];
        return Composed.Painted(
            $"{blocks[0].Name} on {blocks[1].Name}",
            150,
            290,
            canvas =>
            {
                canvas.DrawFitted(blocks[1], Composed.Around(0, 72, 146, 146));
                canvas.DrawFitted(blocks[0], Composed.Around(0, -70, 146, 146));
            }
        );
    }
}
