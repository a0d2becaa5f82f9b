using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game611;

/// <summary>
/// From challenge 2 on there are two answers to find, one for the top row of shells and one for the bottom row, each
/// with a hint of its own.
/// </summary>
public sealed class Override_GP_Game_611_ChallengeController : GivenController
{
    public const int TopOption = 0;
    public const int BottomOption = 3;

    /// <summary>The part of an option that shows what it makes.</summary>
    public const string Total = "Total";

    /// <summary>By challenge.</summary>
    public required SceneObject[] oppStars;

    public required ParticleEmitter[] particles;
    private bool topobjectchecked;
    private bool bottomobjectchecked;

    /// <summary>The timeline is moving on from a tap.</summary>
    public event Action? stopAllwigging;

    public override PlayRules PlayRules { get; } =
        OneByOneRules with
        {
            StopsWiggles = StopsWiggles.None,
            DemoOption = TopOption,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    private LateHint TopHint => field ??= new(Wiggles);

    private LateHint BottomHint => field ??= new(Wiggles);

    public void InfiniteWiggleObjectOne(SceneObject obj)
    {
        if (!topobjectchecked)
            TopHint.Request(obj);
    }

    public void InfiniteWiggleObjectTwo(SceneObject obj)
    {
        if (!bottomobjectchecked)
            BottomHint.Request(obj);
    }

    public void PlayParticleEffect() => Array.ForEach(particles, effect => effect.Play());

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (index, star) in oppStars.Index())
            star.Active = index == challenge - 1;
    }

    protected override void OnAnswer(Answer answer)
    {
        if (answer.Index == TopOption || !answer.IsCorrect)
            TopHint.Stop();
        if (answer.Index == BottomOption || !answer.IsCorrect)
            BottomHint.Stop();
    }

    protected override void OnCorrect(Answer answer)
    {
        topobjectchecked |= answer is { Challenge: HintedChallenge, Index: TopOption };
        bottomobjectchecked |= answer is { Challenge: HintedChallenge, Index: BottomOption };
        answer.Object.Require<Collider>().Enabled = false;
        FadeInObjectGiven(answer.Object.Child(Total));
    }

    protected override async Task FollowUp(Answer answer)
    {
        if (answer.IsCorrect && !HasAllCorrectAnswers)
        {
            await WaitForSecondAsync(FeedbackDelay);
            AcceptOptionInput();
            return;
        }
        stopAllwigging?.Invoke();
        await base.FollowUp(answer);
    }
}
