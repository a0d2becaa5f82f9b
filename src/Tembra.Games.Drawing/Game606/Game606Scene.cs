namespace Tembra.Games.Drawing.Game606;

/// <summary>On the beach the child traces the numerals from one to five in a dune.</summary>
public sealed class Game606Scene() : DrawingScene(606, Setting.Beach, new WriteNumerals(level: 1))
{
    protected override Line Story =>
        new("My friend the crab likes to write in the sand!", "¡A mi amigo el cangrejo le gusta escribir en la arena!");

    protected override void Build(Stage stage)
    {
        stage.Keyboard = new Override_Game_606_KeyboardAccessibilityManagerGenericScript();
        var (easel, reminders) = (new Easel(stage, Surfaces.Dune), new Reminders(stage));
        easel.Add(new Game_606_PaintManger());
        var guides = easel.Guides(alpha: 1);

        var opening = new SceneObject("Opening");
        opening.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground });
        var host = Host.Create(
            new SceneObject("Host Front", opening) { Position = new(-1.6f, -3.5f), Scale = new(1.8f) }
        );
        var game = stage.Opportunities(
            easel,
            reminders,
            new Game_606_ChallengeController
            {
                gameBG = Setting.Build(opening),
                HostFront = host.Owner,
                HostHelperFront = stage
                    .Standing(Pictures.Crab, new(2.6f, -3.5f), 2.6f, opening)
                    .Animated(Motions.Breathe),
                mouth_Host = host.Mouth,
                mouth_HostUI = stage.Cast.Host.Mouth,
                buttonPromptTime = reminders.ToPress.Starts(),
                sandImageBG = easel.Cover(),
                seaShells = stage.SeaShells(easel),
            },
            new Game_606_DrawingGameManager { gameData = stage.Rules },
            new Game_606_ScreenshotHandler()
        );
        game.interruptGreenButtonGO = stage.Glow(game.greenbutton.Owner);

        reminders.PromptToDraw();
        stage
            .Intro.Before.Signal(() => game.ChangeMouthSprite(0), "the large host speaks")
            .Gesture(host, Gestures.Wave);
        stage.Intro.After.Fade(opening, 0).Wait(0.4);
        stage.Every(round => round.Question.Before).Signal(game.EnableBrushInputOnCanvas);
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Wave)
            .Signal(game.ClearSandPostGreenButtonClick)
            .Wait(0.4);
        foreach (var round in stage.Rounds)
            round.Correct.After.Hide(guides[round.Index].Owner);
        stage.Ending.Before.Signal(game.ShowSeaShells);
    }
}
