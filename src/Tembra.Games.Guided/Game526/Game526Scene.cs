namespace Tembra.Games.Guided.Game526;

/// <summary>
/// At the pond, the child finds a word's missing letter on a lily pad, and a frog hops along the far bank.
/// </summary>
public sealed class Game526Scene() : GuidedScene(526, Setting.Pond, new MissingLetter(level: 4))
{
    protected override Line Story =>
        new("The frog hops for every word that we fix!", "¡La rana salta con cada palabra que arreglamos!");

    protected override void Build(Stage stage)
    {
        var shown = stage.SharedSubjects(new() { Area = new(new(-4, 0.9f), new(4, 3.5f)), OnLine = true });
        var game = stage.Controller(new Override_GP_Game_526_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.LilyPad,
                Size = new(2.5f, 2.1f),
                Layout = Layout.Row(y: -2.6f, width: 8.4f),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.7f, step: 1.7f);
        // Each word is between its picture and the letter that it was missing.
        var words = stage.Each(round => round.Lesson.Passage![Language]);
        stage.Exhibits(
            words.Select(text => Holders.Cloud.With(Lettering.Of(text, among: words))),
            new Vector2(0, 1.1f),
            step: 1.7f
        );
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 2.5f),
            step: 1.7f
        );
        var (word, ofRound) = shown[1];
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, word, Lettering.Of(round.Lesson.Passage![Language]), ofRound[round.Index]);
        stage.RevealsAndHints(game);
        stage.Travels(
            stage.Standing(Pictures.Frog, new Vector2(4, -1.3f), size: 1.4f),
            new Vector2(-4, -1.3f),
            Sounds.Ribbit,
            hop: 0.9f
        );
    }
}
