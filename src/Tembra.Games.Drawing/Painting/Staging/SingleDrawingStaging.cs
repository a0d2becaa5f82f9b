namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>Stages a game of one drawing, which the drawing's audio leads once the intro is over.</summary>
public static class SingleDrawingStaging
{
    /// <summary>The seconds in which the paint splash crosses the stage.</summary>
    internal const double SweepTime = 2;

    /// <summary>By then the white sheet between the intro and the canvas has gone.</summary>
    private const double WhiteTime = 2.4;

    /// <summary>A pulsing button is still large enough for a small finger.</summary>
    private const float SmallestButton = 0.8f;

    private const int WarningSeconds = 150;
    private const int CountdownSeconds = 30;

    private static readonly Sprite Splash = Drawn.Sprite(
        "paint splash",
        s =>
        {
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
    /// <param name="doneButton">For a game with a green button of its own.</param>
    /// <param name="whoosh">For a game with its own player of the change's sound.</param>
    public static void SingleDrawing(
        this Stage stage,
        Easel easel,
        PaintManager paint,
        DrawingGameManager manager,
        DrawingAudioManager audio,
        DrawingDoneButton? doneButton = null,
        DrawingGamePlaySFXClip? whoosh = null
    )
    {
        var round = stage.Rounds[0];
        stage.Controller(new SingleDrawingController());
        manager.introAnimObject ??= stage
            .Prop(Cards.Picture(stage.Scene.Icon, Hue.Purple), new Vector2(0, 0.6f), 4.4f)
            .Animated(Motions.Bob);
        manager.ssHandlerInstance = stage.Rig.Root.Add(
            new ScreenshotHandler { canvasControllerIntstance = easel.Canvas }
        );
        stage.Intro.After.Signal(manager.OnDrawingStart);
        stage.ChangeToCanvas(easel, manager, whoosh ?? new() { sfxClip = Sounds.Whoosh });

        stage.Narration(easel, paint, audio);
        audio.promptAudio = stage.Clip(round.Lesson.Question + DrawingPatter.PickColors + Patter.PressGreen);
        // There are no dots to follow.
        round.Prompt.Speech.Clear().Say(round.Lesson.Question + DrawingPatter.PickColors);
        // Whoever may no longer ask for the task hears it here.
        audio.noMarkInactivityPrompt = stage.Clip(round.Lesson.Question);
        audio.endTime = new(m_AudioClip: stage.Clip(round.Lesson.Explanation + DrawingPatter.LovelyPicture));
        audio.endGameAvatarObj = Fx.ConfettiRain.CreateHidden().Owner;
        audio.endGameAvatarObj.Position = new Vector2(0, 5);
        audio.pulsatingBtn = stage.DoneButton(easel.Root, manager, doneButton ?? new()).Button;
        round.Paint(easel, paint, paint.colorToggleGroup[^3], audio.pulsatingBtn);
    }

    /// <summary>Hides the easel, and ends the intro with the change to it.</summary>
    internal static void ChangeToCanvas(
        this Stage stage,
        Easel easel,
        DrawingGameManager manager,
        DrawingGamePlaySFXClip whoosh
    )
    {
        (stage.Director, stage.Key.ScoreWithMistakes) = (manager, 100);
        stage.Intro.End = stage.Game.IntroFinished;
        stage.TaskBubbles();
        (manager.screenCameraController, manager.drawingGameObject) = (easel.Input, easel.Root.Hidden());
        if (!manager.isDrawingGameWithNewUI)
        {
            manager.fadeInImage = StudioProps.Sheet();
            stage
                .Intro.After.Wait(WhiteTime)
                .Signal(() => easel.Input.ToggleCanVasInputDetection(true), "open the canvas");
            return;
        }

        var splash = manager.transitionUiObject = stage.PaintSplash(whoosh);
        manager.hostMouthSprite = stage.Cast.Host.Mouth;
        var change = stage.Rig.Root.Add(new DrawingGametransitionController());
        stage
            .Intro.After.Move(splash, -splash.Position, SweepTime)
            .Wait(SweepTime / 2)
            .Signal(change.ToggleDrawingActivation);
    }

    /// <summary>Hidden bands of paint left of the stage, which cover it on their way to the other side.</summary>
    internal static SceneObject PaintSplash(this Stage stage, DrawingGamePlaySFXClip whoosh)
    {
        var splash = stage.Prop(Splash, new Vector2(-18, 0)).Hidden();
        // The green button comes with the canvas, and would lie on top of the paint.
        (splash.Picture().SortingLayer, splash.Picture().Order) = (SortingLayer.UI, -1);
        (whoosh.shouldPlayOnAwake, whoosh.delayForPlayOnAwake) = (true, 0.4f);
        return splash.Add(whoosh).Owner;
    }

    /// <summary>Gives the drawing's audio its voice, its reminder, its time limit and its prompt button.</summary>
    internal static void Narration(this Stage stage, Easel easel, PaintManager paint, DrawingAudioManager audio)
    {
        paint.drawingAudioManager = stage.Rig.Root.Add(audio);
        (audio.m_Audio, audio.sfxAudioSource) = (stage.Rig.PausedVoice, stage.Rig.Sfx);
        audio.noMarkInactivityPrompt = stage.Clip(DrawingPatter.TakeYourTurn);
        audio.warningTime = new(WarningSeconds, stage.Clip(DrawingPatter.NearlyTime));
        audio.countdownTime = new(CountdownSeconds, stage.Clip(DrawingPatter.TimeIsUp));
        audio.promptBtn = stage.Button("Prompt Button", Controls.Listen.Fitted(1.35f, 1.35f), StudioProps.HelperPlace);
        audio.promptBtn.Owner.Reparent(easel.Root);
        audio.promptBtn.Clicked = () => stage.Game.PlayHostPrompt();
    }

    internal static T DoneButton<T>(this Stage stage, SceneObject parent, DrawingGameManager manager, T script)
        where T : DrawingDoneButton
    {
        var done = Fixtures.DoneButton(StudioProps.GreenPlace, isDrawingGame: true);
        (done.isDrawingGameWithNewUI, done.m_AudioSource, done.Owner.Tag) = (
            manager.isDrawingGameWithNewUI,
            stage.Rig.PausedVoice,
            FocusTags.GreenButton
        );
        done.shrinkBound = SmallestButton;

        // Whatever is asked for while a scene is built is in its bundle.
        _ = (stage.Clip(FrameworkLines.DoneAgain), stage.Clip(FrameworkLines.DoneDrawing));
        done.Owner.Add(BoxCollider.Over(Controls.GreenButton.Bounds)).TakesPointer = false;
        stage.Plate(done.button);
        done.Owner.Reparent(parent);
        return done.Owner.Add(script);
    }

    /// <summary>The turns of one picture: a brush, a colour, its lines, and two presses of the green button.</summary>
    internal static void Paint(
        this StagedRound round,
        Easel easel,
        PaintManager paint,
        PaintToggle color,
        PulsatingBtn done
    )
    {
        Move[] moves =
        [
            Move.Tap(paint.toolsToggleGroup[1].Owner),
            Move.Tap(color.Owner),
            .. easel.Strokes(Easel.FigureOf(round)),
        ];
        round.Turns.AddRange(
            moves.Select(move => new Turn(move)
            {
                When = () => paint.isIntroStarted && easel.Input.shouldDetectPaintCanvasInput,
            })
        );
        round.Turns.Add(
            new Turn(Move.Tap(done.Owner)) { When = () => done.button.Interactable && done.Owner.WorldOpacity == 1 }
        );
        round.Turns.Add(new Turn(Move.Tap(done.Owner)) { When = () => done.isPulsating });
    }
}
