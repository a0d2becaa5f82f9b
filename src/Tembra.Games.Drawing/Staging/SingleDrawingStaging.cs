/*
 * Wires the easel, paint tools, manager and audio that the caller has built into a stage with one
 * round. SingleDrawing hides the easel, fills in the audio's clips and time limits, and has
 * WriteChange queue the move from intro to canvas and AddDoneButton make the green button. Last it
 * scripts the round's turns, whose conditions read the state of those shared objects as the game
 * runs.
 */
namespace Tembra.Games.Drawing.Staging;

/// <summary>Stages a game of one drawing, which the drawing's audio leads once the intro is over.</summary>
public static class SingleDrawingStaging
{
    private const int WarningSeconds = 150;
    private const int CountdownSeconds = 30;

    private static readonly Sprite Splash = Drawn.Sprite(
        "paint splash",
        s =>
        {
            // Bands lie 130 apart but are 150 wide, so neighbours overlap by 20 and leave no gap:
            // band 0 starts at y = -450, band 1 at -320. The t segment mirrors the first curve,
            // which makes a wave from x = -620 to 620.
            foreach (var (band, color) in Palette.Festive.Index())
                s.Line(
                    FormattableString.Invariant($"M-620 {band * 130 - 450}q310-70 620 0t620 0"),
                    new Ink(color),
                    150
                );
        }
    );

    /// <summary>
    /// Adds the intro's picture, the change to the canvas, the two buttons, the spoken clips, the time limit and the
    /// turns. The scene has one round.
    /// </summary>
    public static void SingleDrawing(
        this Stage stage,
        Easel easel,
        PaintManager paint,
        DrawingGameManager manager,
        DrawingAudioManager audio
    )
    {
        var round = stage.Rounds[0];
        stage.Controller(new SingleDrawingController());
        (stage.Director, stage.OpensOnCover, stage.Key.ScoreWithMistakes) = (manager, false, 100);
        stage.TaskBubbles();
        (manager.screenCameraController, manager.drawingGameObject) = (easel.Input, easel.Root.Hidden());
        manager.introAnimObject = stage
            .Prop(Cards.Picture(stage.Scene.Icon, Hue.Purple), new Vector2(0, 0.6f), 4.4f)
            .Animated(Motions.Bob);
        manager.ssHandlerInstance = stage.Rig.Root.Add(
            new ScreenshotHandler { canvasControllerIntstance = easel.Canvas }
        );
        WriteChange(stage, easel, manager);

        // PaintManager calls its audio only if it has one, so without this the intro's prompt and
        // timer would be skipped silently.
        paint.drawingAudioManager = stage.Rig.Root.Add(audio);
        (audio.m_Audio, audio.sfxAudioSource) = (stage.Rig.PausedVoice, stage.Rig.Sfx);
        audio.promptAudio = stage.Clip(round.Lesson.Question + DrawingPatter.PickColors + Patter.PressGreen);
        audio.noMarkInactivityPrompt = stage.Clip(DrawingPatter.TakeYourTurn);
        audio.warningTime = new(WarningSeconds, stage.Clip(DrawingPatter.NearlyTime));
        audio.countdownTime = new(CountdownSeconds, stage.Clip(DrawingPatter.TimeIsUp));
        audio.endTime = new(m_AudioClip: stage.Clip(round.Lesson.Explanation + DrawingPatter.KeepIt));
        audio.endGameAvatarObj = Fx.ConfettiRain.CreateHidden().Owner;
        audio.endGameAvatarObj.Position = new Vector2(0, 5);
        audio.promptBtn = stage.Button("Prompt Button", Controls.Listen.Fitted(1.35f, 1.35f), StudioProps.HelperPlace);
        // Under the easel's root, the button stays hidden for as long as the easel does.
        audio.promptBtn.Owner.Reparent(easel.Root);
        audio.promptBtn.Clicked = () => stage.Game.PlayHostPrompt();
        var done = audio.pulsatingBtn = AddDoneButton(stage, easel, manager);

        // The choices come before the strokes, so that the line has its tool and colour when it is
        // drawn. The indexes need at least two tools and three colours.
        Move[] moves =
        [
            Choose(paint.toolsToggleGroup[1]),
            Choose(paint.colorToggleGroup[^3]),
            .. easel.Strokes(Easel.FigureOf(round)),
        ];
        // Each move waits for both the spoken prompt to have started and the canvas to take input,
        // since either may come first.
        round.Turns.AddRange(
            moves.Select(move => new Turn(move)
            {
                When = () => paint.isIntroStarted && easel.Input.shouldDetectPaintCanvasInput,
            })
        );
        // The same button is tapped in two turns: this one waits until it can be pressed, the next
        // until it pulsates.
        round.Turns.Add(new Turn(Move.Tap(done.Owner)) { When = () => done.button.Interactable });
        round.Turns.Add(new Turn(Move.Tap(done.Owner)) { When = () => done.isPulsating });

        static Move Choose(PaintToggle toggle) => Move.Tap(toggle.Owner);
    }

    private static void WriteChange(Stage stage, Easel easel, DrawingGameManager manager)
    {
        const double Sweep = 2;
        stage.Intro.After.Signal(manager.OnDrawingStart);
        // The older screen has no splash: it gets a sheet to fade with, and its canvas input is
        // opened after a wait of 1.3 seconds. The return keeps the splash's steps out of its
        // timeline.
        if (!manager.isDrawingGameWithNewUI)
        {
            manager.fadeInImage = StudioProps.Sheet();
            stage.Intro.After.Wait(1.3).Signal(() => easel.Input.ToggleCanVasInputDetection(true), "open the canvas");
            return;
        }

        var splash = manager.transitionUiObject = stage.Prop(Splash, new Vector2(-18, 0)).Hidden();
        splash.Picture().SortingLayer = SortingLayer.Foreground;
        splash.Add(
            new DrawingGamePlaySFXClip
            {
                sfxClip = Sounds.Whoosh,
                shouldPlayOnAwake = true,
                delayForPlayOnAwake = 0.4f,
            }
        );
        manager.hostMouthSprite = stage.Cast.Host.Mouth;
        var change = stage.Rig.Root.Add(new DrawingGametransitionController());
        // The wait before the switch is half of Sweep, 2 / 2 = 1 second, so a change to the
        // sweep's length shifts the switch with it.
        stage
            .Intro.After.Move(splash, new Vector2(18, 0), Sweep)
            .Wait(Sweep / 2)
            .Signal(change.ToggleDrawingActivation);
    }

    private static PulsatingBtn AddDoneButton(Stage stage, Easel easel, DrawingGameManager manager)
    {
        var done = Fixtures.DoneButton(StudioProps.GreenPlace, isDrawingGame: true);
        (done.isDrawingGameWithNewUI, done.m_AudioSource, done.Owner.Tag) = (
            manager.isDrawingGameWithNewUI,
            stage.Rig.PausedVoice,
            FocusTags.GreenButton
        );
        done.Owner.Add(BoxCollider.Over(Controls.GreenButton.Bounds)).TakesPointer = false;
        done.Owner.Add(new DrawingDoneButton());
        stage.Plate(done.button);
        done.Owner.Reparent(easel.Root);
        return done;
    }
}
