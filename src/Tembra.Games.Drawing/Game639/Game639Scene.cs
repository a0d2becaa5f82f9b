namespace Tembra.Games.Drawing.Game639;

/// <summary>
/// In the meadow the child writes three letters, each as a capital and as a small one, and a bee shows how.
/// </summary>
public sealed class Game639Scene() : DrawingScene(639, Setting.Meadow, new WriteBothCases(level: 3, "bem"))
{
    protected override Line Story =>
        new("The bee wants to learn her letters!", "¡La abeja quiere aprender las letras!");

    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        var tray = Surfaces.SandTray with { Surround = Surfaces.Board(new Ink(Palette.Gold)) };
        var (easel, reminders) = (new Easel(stage, tray), new Reminders(stage));
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_639_ChallengeController(),
            new Override_Game_639_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_639_ScreenshotHandler()
        );

        var bee = stage.Prop(Pictures.Bee, StudioProps.CornerPlace, size: 1.6f, order: 10).Animated(Motions.Bob);
        // The capital stays in its corner while the small letter is written.
        foreach (var (capital, small) in stage.Rounds.Chunk(2).Select(pair => (pair[0], pair[1])))
            stage.Prop(
                Cards.Blank(Hue.Orange).With(capital.Lesson.Shown[0]),
                new Vector2(-3.35f, 1.7f),
                size: 1.7f,
                small.Group,
                order: -7
            );
        stage.WriteHintRounds(game, easel, reminders, bee, Pictures.Bee);
        stage.Every(round => reminders.Hints[round.Index].Before).Signal(game.StartGlowBeeLonger).Sound(Sounds.Bee);
    }
}
