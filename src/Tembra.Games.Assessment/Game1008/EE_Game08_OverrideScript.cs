namespace Tembra.Games.Assessment.Game1008;

/// <summary>The tapped option keeps a mark until the opportunity is over.</summary>
public sealed class EE_Game08_OverrideScript : CheckUpController
{
    private readonly HashSet<WeighedCrate> weighed = [];

    /// <summary>A crate that may be her answer, unless she weighs the other one, too.</summary>
    private Routine? onTheScales;

    public override PlayRules PlayRules { get; } =
        PlayRules.CheckUp with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>Whoever has carried all crates to the scales has yet to choose one.</summary>
    public bool HasWeighedAll => weighed.Count == Options.Count;

    /// <summary>Whoever has weighed them all before, and carries one there again, has made up her mind.</summary>
    public bool HasCompared { get; private set; }

    public void Weigh(WeighedCrate crate)
    {
        if (HasWeighedAll)
            weighed.Clear();
        weighed.Add(crate);
        HasCompared |= HasWeighedAll;
    }

    /// <summary>She looks at the scales for a while, before she goes on or it is her answer.</summary>
    public void LeaveOnTheScales(Func<Task> answer)
    {
        TakeOffTheScales();
        onTheScales = StartRoutine(answer);
    }

    public void TakeOffTheScales() => onTheScales?.Stop();

    public void AskWhatWasWeighed()
    {
        weighed.Clear();
        ((IGameCourse)this).AskAgain();
    }

    public override void StartChallenge()
    {
        weighed.Clear();
        HasCompared = false;
        TakeOffTheScales();
        base.StartChallenge();
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);
}
