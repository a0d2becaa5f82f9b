namespace Tembra.Games.Assessment.Game1008;

/// <summary>The tapped option keeps a mark until the opportunity is over.</summary>
public sealed class EE_Game08_OverrideScript : CheckUpController
{
    private readonly HashSet<WeighedCrate> weighed = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.CheckUp with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>Whoever has carried all crates to the scales has yet to choose one.</summary>
    public bool HasWeighedAll => weighed.Count == Options.Count;

    public void Weigh(WeighedCrate crate)
    {
        // Who carries one of them there again has made up her mind.
        if (HasWeighedAll)
            weighed.Clear();
        weighed.Add(crate);
    }

    public void AskWhatWasWeighed()
    {
        weighed.Clear();
        ((IGameCourse)this).AskAgain();
    }

    public override void StartChallenge()
    {
        weighed.Clear();
        base.StartChallenge();
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);
}
