/*
 * Wires a game of several rounds to its stage, easel, reminders and manager, then writes what is
 * said, awaited and signalled from the first question to the gallery. Opportunities does this in a
 * fixed order: rules and green button, gallery and captures, the script of each round, the extras
 * of the first round, and the ending. The steps share state through the game and the manager, such
 * as the green button and the gallery's slots, which later steps read back. Introduce and
 * StaysForGallery add a helper to the first question and to the ending.
 */
namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>Stages a game of several drawings.</summary>
public static class OpportunityStaging
{
    /// <summary>A child who is drawing stops to think more often than one who is choosing.</summary>
    private const float IdleTime = 8;

    private const double ComingTime = 0.8;

    /// <summary>The helper beside the canvas has faded by then, so nobody sees two of it.</summary>
    private const double TakingOver = 0.4;
    private static readonly Vector2 BesideGallery = new(4.7f, -3.1f);

    /// <summary>
    /// Adds the green button, the task's bubble, the gallery, the captures, each round's turns and praise, and the
    /// ending. The scene is left to open the canvas, to clear it, and to raise its game's own signals.
    /// </summary>
    /// <param name="finalCapture">Takes the game's picture.</param>
    /// <param name="buttonArea">Takes the pointer in place of the green button's box.</param>
    /// <param name="buttonScale">1.1 is the usual size.</param>
    /// <param name="showsTask">False where the scene itself shows what each round is about.</param>
    public static T Opportunities<T>(
        this Stage stage,
        Easel easel,
        Reminders reminders,
        T game,
        OpportunityDrawingManager manager,
        StageScreenshotHandler finalCapture,
        HitArea? buttonArea = null,
        float buttonScale = 1.1f,
        bool showsTask = true
    )
        where T : DrawingChallengeController
    {
        stage.Controller(game);
        stage.Director = manager;
        if (showsTask)
            stage.TaskBubbles();
        else
            stage.OwnSubjects();
        SetRules(stage);
        // Sets game.greenbutton, which WriteRound and the pulse in the first round read, so this
        // has to come before both.
        AddGreenButton(stage, game, buttonArea).Owner.Scale = new Vector2(buttonScale);

        (game.resultCamera, manager.oppWiseDrawingResult) = Gallery.Build(stage, easel);
        game.whiteOverlayToShowImage = StudioProps.Sheet();
        ResultView.PutBehindAll(game.whiteOverlayToShowImage);
        (manager.drawingGameObject, manager.screenCameraController) = (easel.Root, easel.Input);
        manager.oppWiseScreenshotPath = new string?[stage.Rounds.Count];
        // The camera size is half the page's height, so a page 6 high gives 3.
        manager.screenCameraConfigurationParams = new()
        {
            cameraFlag = ClearMode.Nothing,
            cameraSize = easel.PageSize.Y / 2,
        };
        manager.ssHandlerInstance = stage.Rig.Root.Add(
            new ScreenshotHandler { canvasControllerIntstance = easel.Canvas }
        );
        manager.ssHandler = stage.Rig.Root.Add(finalCapture);

        foreach (var round in stage.Rounds)
            WriteRound(round, easel, reminders, game);
        // Comes after the loop because the demonstration takes the first round's first turn, and
        // WriteRound is what adds the strokes to the turns. Only this round explains drawing and
        // the green button.
        stage.Rounds[0].Question.After.Say(DrawingPatter.UseYourFinger).Demonstrate(stage.Rounds[0].Turns[0].Right);
        stage
            .Rounds[0]
            .Question.After.Signal(game.ActivateButton)
            .Play(game.greenbutton.Owner, Motions.Pulse)
            .Say(Patter.PressGreen);
        WriteEnding(stage, game, manager);
        return game;
    }

    /// <summary>Has the host point a helper out, in the first round.</summary>
    public static void Introduce(this Stage stage, SceneObject helper, Thing name) =>
        stage.Rounds[0].Question.After.Play(helper, Motions.Hop).Say(DrawingPatter.AskForHelp(name));

    /// <summary>Has a helper stay to look at the gallery. One that flies comes down for it.</summary>
    public static void StaysForGallery(this Stage stage, SceneObject helper)
    {
        // The onlooker is a separate prop under the backdrop, because the ending fades out
        // stage.Play. It copies the helper's picture and position as they are when this is called,
        // so call it once the helper stands in its place.
        var onlooker = stage.Prop(helper.Picture().Sprite!, helper.Position, parent: stage.Backdrop).Hidden();
        if (helper.Get<GroundShadow>() is not null)
            onlooker.OnShadow();
        // Min lets the onlooker come down but not rise: from a height of 1 it goes to -3.1, while
        // from -3.5 it keeps its height and moves only sideways.
        var place = new Vector2(BesideGallery.X, Math.Min(helper.Position.Y, BesideGallery.Y));
        stage
            .Ending.Before.Show(onlooker)
            .Signal(() => onlooker.MoveTo(place, ComingTime).After(TakingOver), "come beside the gallery");
    }

    private static void SetRules(Stage stage)
    {
        stage.Rules.firstPromptDuration = IdleTime;
        stage.Key.ScoreWithMistakes = 100;
        stage.EndsWith(Kept.LastRound);
    }

    /// <summary>
    /// The button starts transparent and not interactable. The press in WriteRound waits for
    /// Interactable, so that turn cannot come before the game has enabled the button.
    /// </summary>
    private static StageButton AddGreenButton(Stage stage, DrawingChallengeController game, HitArea? area)
    {
        var button = game.greenbutton = stage.Button(
            "Green Button",
            Controls.GreenButton,
            StudioProps.GreenPlace,
            area
        );
        (button.Owner.Tag, button.Interactable, button.Picture.Alpha) = (FocusTags.GreenButton, false, 0);
        button.Dip = game.DrawingRules.PressedScale;
        stage.Plate(button);
        game.buttonClickedSprite = StudioProps.GreenButtonPressed;
        button.Clicked = () =>
        {
            game.SetSelectedColor();
            game.PulsatingButtonClick(isCalledFromInactivity: false);
        };
        return button;
    }

    /// <summary>
    /// Makes the green button the round's right answer, then queues one turn per stroke of the
    /// figure and a last turn for the press. Each turn has its own condition, so strokes wait for
    /// the canvas to take input and the press waits for the button.
    /// </summary>
    private static void WriteRound(StagedRound round, Easel easel, Reminders reminders, DrawingChallengeController game)
    {
        var button = game.greenbutton;
        round.Offer(button.Owner, round.Lesson.Right[0], isRight: true);
        foreach (var stroke in easel.Strokes(Easel.FigureOf(round)))
            round.Turns.Add(new Turn(stroke) { When = () => Waits() && easel.Input.shouldDetectPaintCanvasInput });
        round.Turns.Add(new Turn(Move.Tap(button.Owner)) { When = () => Waits() && button.Interactable });

        // Clears the usual words first, or the question would be added to them.
        round.Prompt.Speech.Clear().Say(round.Lesson.Question);
        round.Data.guidedPracticeData.hostPromptTime = round.Prompt.Start;
        round.Skip.Speech.Clear().Say(Patter.MoveOn);
        // The jump stands before the celebration, so a round that is completed without all correct
        // answers goes to the skip section and gets neither the celebration nor the praise.
        round
            .Correct.Before.GoTo(round.Skip, when: () => game.challengeCompleted && !game.HasAllCorrectAnswers)
            .Signal(game.Celebrate);
        round.Correct.Speech.Clear().Say(DrawingPatter.Praise(round.Number) + round.Lesson.Explanation);
        round.Correct.After.Signal(game.ResetGreenButtonSprite);

        reminders.ToPress[round.Index].Before.Play(button.Owner, Motions.Pulse);
        // Only the reminder to draw gets this ending, in which the game looks at the canvas again.
        // The reminder to press keeps the one that Reminders gave it.
        reminders.ToDraw[round.Index].End = () =>
        {
            game.isAlreadyDone();
            game.CheckIfDrawnOnCanvas();
        };

        // Holds a turn back until the timeline has paused and the game accepts clicks, so that no
        // stroke or press falls into speech that is still running.
        bool Waits() => game.timeLineControllerInstance.isTimelinePaused && StaticGameValues.CanClickGameOptions;
    }

    private static void WriteEnding(Stage stage, DrawingChallengeController game, OpportunityDrawingManager manager)
    {
        const double EaselTime = 0.4;
        const double HangingTime = 0.5;
        var audio = stage.Rig.Root.Add(
            new DrawingAudioManager
            {
                m_Audio = stage.Rig.PausedVoice,
                sfxAudioSource = stage.Rig.Sfx,
                endTime = new(m_AudioClip: stage.Clip(DrawingPatter.LovelyPicture)),
            }
        );
        // A section of its own for a child who finished no drawing: it says farewell without
        // praise, and ends the game through the same handler as the usual ending.
        var emptyGallery = stage.Script.Section("nothing drawn");
        emptyGallery.Speech.Say(Patter.Farewell(stage.Scene.Number));
        emptyGallery.End = audio.GameEndHandler;
        // The results are loaded before they are shown, and the wait is as long as the fade, so
        // the first card comes in once the play area has gone.
        stage
            .Ending.Reveal.Signal(manager.LoadDrawingResults)
            .Signal(game.ShowDrawingImages)
            .Fade(stage.Play, 0, EaselTime)
            .Wait(EaselTime);
        // The slot's parent is its card, which Gallery.Build hid. Three cards take 3 * 0.5 = 1.5
        // seconds after the fade. The slots must already be in the manager when this runs.
        foreach (var drawing in manager.oppWiseDrawingResult)
            stage.Ending.Reveal.Enters(drawing.Owner.Parent!).Wait(HangingTime);
        // The check comes first, so that with no completed challenge the sound and the praise are
        // left out.
        stage
            .Ending.Speech.GoTo(emptyGallery, when: () => manager.successfullCompleteChallenges == 0)
            .Sound(Sounds.Magic)
            .Say(DrawingPatter.LookAtThem)
            .Wait(0.5)
            .Say(Patter.WellDone(stage.Scene.Number) + Patter.Farewell(stage.Scene.Number));
        stage.Ending.End = audio.GameEndHandler;
    }
}
