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

        var penguin = stage.Decoration(Pictures.Penguin, new Vector2(-3.2f, -1.3f), size: 1.9f);
        stage.Every(round => round.Correct.Before).Play(penguin, Motions.Hop);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAnswer);
        var thawed = stage.Earns(
            round =>
                stage.Standing(
                    Holders.Block(Hue.At(round.Number)).With(round.Right.Choice.Picture),
                    new Vector2(-1.9f + 1.05f * round.Index, -1.25f),
                    size: 0.95f
                ),
            Sounds.Hop
        );
        foreach (var (round, block) in stage.Rounds.Zip(thawed))
            stage
                .Ending.Before.Move(block, new Vector2(stage.InRow(round, step: 1.9f), -3.3f), 0.8)
                .Scale(block, 1.7f, 0.8);
    }
}
