namespace Tembra.Games.Challenge.Game510;

/// <summary>
/// In the meadow, the child taps the letter with which a picture's word starts, while a gopher looks on.
/// </summary>
public sealed class Game510Scene() : ChallengeScene(510, Setting.Meadow, new FirstLetter(level: 2))
{
    protected override Line Story =>
        new(
            "A little gopher wants to learn letters with us!",
            "¡Una pequeña tuza quiere aprender las letras con nosotros!"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Subjects(new() { OnLine = true, Area = new(new(-1.75f, 0.8f), new(1.75f, 3.5f)) });
        var game = stage.Controller(new ChallangeController_Game_510());
        stage.Options(
            new()
            {
                On = Holders.Sign(150),
                Size = new(2.8f, 2.6f),
                Layout = Layout.Ground(-2.2f, width: 9),
            }
        );
        stage.RevealOptions = game.EnabaleAnswerInput;
        stage.Every(round => round.Correct.After).Signal(game.ResetOption).Wait(0.5);
        stage.Reunites(round => round.Answer, level: -1.9f, size: 1.9f, step: 1.8f);
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 1.4f),
            step: 1.8f
        );

        // Once the child has met the gopher, it keeps out of sight while a question is asked.
        var gopher = GopherHole.Dig(stage, new Vector2(1.5f, -3.65f));
        Steps.Together(stage.Rounds.Skip(1).Select(round => round.Question.Before)).Signal(gopher.disableGopher);
        stage.Every(round => round.Question.After).Signal(gopher.enabaleGopher);
    }
}
