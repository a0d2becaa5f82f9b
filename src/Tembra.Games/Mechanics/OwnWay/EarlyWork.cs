namespace Tembra.Games.Mechanics;

/// <summary>
/// What a child makes is judged only once she hands it in. So she may begin while the host still asks, and put it right
/// while he tells what is missing. The same cannot be handed in again meanwhile.
/// </summary>
internal sealed class EarlyWork(Stage stage) : Component
{
    /// <summary>In seconds. By then, what was wrong has gone home, and the finger that pressed is gone.</summary>
    private const double ClearingTime = 0.8;

    /// <summary>When the host began to speak, if the child may not do anything yet.</summary>
    private double? begun;

    /// <summary>Nothing has been changed since then.</summary>
    private bool isSame;

    /// <summary>She has taken hold of something since she may.</summary>
    private bool isWorking;

    /// <param name="demonstrated">How many rounds the game plays by itself before the child's first.</param>
    public static void Allow(Stage stage, int demonstrated)
    {
        StagedRound[] made = [.. stage.Rounds.Skip(demonstrated).Where(round => round.GreenButton is not null)];
        if (stage.RunsOwnLoop || made is [])
            return;
        var work = stage.Play.Add(new EarlyWork(stage));
        foreach (var section in made.SelectMany(round => round.Sections))
            // Some games open their things by signals of their own.
            if ((section.End ?? section.DefaultEnd?.Invoke()) is not { Method.Name: var end })
                continue;
            else if (end == nameof(ChallengeController.QuestionFinished))
                section.Speech.BeginWith(new Steps().Signal(() => work.begun = Clock.Time, "let her begin"));
            else if (end == nameof(ChallengeController.IncorrectAnswerFinished))
                section.Speech.BeginWith(new Steps().Signal(work.Explain));
    }

    protected override void OnStart()
    {
        foreach (var button in stage.Rounds.Select(round => round.GreenButton?.Thing).OfType<SceneObject>().Distinct())
            if (button.Get<InteractionManager>() is { When: var takesPress } option)
                option.When = () => !isSame && takesPress();
            else if (button.Get<Tappable>() is { When: var isReady } tappable)
                tappable.When = () => !isSame && isReady?.Invoke() != false;
    }

    protected override void OnUpdate()
    {
        if (stage.Course.AwaitsAnswer)
            (begun, isSame) = (null, false);
        if (begun is not null && !stage.Course.IsChallengeOver && Clock.Time - begun >= ClearingTime)
            Open();
        // What she has taken hold of too soon is hers by now. A button that is pressed again changes nothing.
        if (Pointer.WentDown || Pointer.IsDown)
            isWorking = Pointer.LastTarget is { } thing && !IsButton(thing) && IsOpen(thing);
        // Some games take nothing more until what was let go has landed.
        if (Pointer.WentUp && isWorking)
            isSame = false;
    }

    private void Open()
    {
        begun = null;
        stage.Rounds[stage.Course.ChallengeId - 1].Progress.Begin();
        stage.Game.AcceptOptionInput();
    }

    /// <summary>Some things can be found at any time.</summary>
    private static bool IsOpen(SceneObject thing) =>
        StaticGameValues.CanClickGameOptions || thing.Get<InteractionManager>()?.AwaitsTap == true;

    private bool IsButton(SceneObject thing) => stage.Rounds.Any(round => round.GreenButton?.Thing == thing);

    private void Explain() => (begun, isSame) = (Clock.Time, true);
}
