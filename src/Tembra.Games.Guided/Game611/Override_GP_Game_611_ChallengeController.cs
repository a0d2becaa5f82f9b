using Tembra.Games.Sets.Given;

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

    private const double MaterialFadeTime = 1;

    /// <summary>By challenge.</summary>
    public required SceneObject[] oppStars;

    /// <summary>Groups that fade as one: the row of challenge 1, and then the two rows of each later one.</summary>
    public required SceneObject[] fadeMaterials;

    public required Sprite greenBackgroundForOpp1;
    public required Sprite greenBackgroundForOpp2;

    /// <summary>The frame from challenge 2 on.</summary>
    public required Sprite backgroundframeNew;

    public required ParticleEmitter[] particles;
    private bool topobjectchecked;
    private bool bottomobjectchecked;

    /// <summary>The timeline is moving on from a tap.</summary>
    public event Action? stopAllwigging;

    public override PlayRules PlayRules { get; } =
        PlayRules.Given with
        {
            StopsWiggles = StopsWiggles.None,
            DemoOption = TopOption,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    protected override Sprite RightFrame => ChallengeId == 1 ? greenBackgroundForOpp1 : greenBackgroundForOpp2;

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

    public void FadeInGivenMaterial(SceneObject material) => material.FadeTo(1, MaterialFadeTime);

    public void FadeOutGivenMaterial(SceneObject material) => material.FadeTo(0, MaterialFadeTime);

    public void PlayParticleEffect() => Array.ForEach(particles, effect => effect.Play());

    protected override void OnCreate()
    {
        base.OnCreate();
        Array.ForEach(fadeMaterials, material => material.Opacity = 0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (index, star) in oppStars.Index())
            star.Active = index == challenge - 1;
    }

    protected override void Conceal(OptionDataContainer option)
    {
        Blank(option.interactionObject.Picture());
        Blank(FrameOf(option));
        if (ChallengeId > 1)
            FrameOf(option).Sprite = backgroundframeNew;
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
        if (answer.Challenge > 1)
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

    protected override void OnChallengeEnding(int challenge) => ClearRows(challenge);

    protected override void OnAnswerSeen(int challenge) => ClearRows(challenge);

    private void ClearRows(int challenge)
    {
        if (challenge == 1)
            return;
        foreach (var option in Options)
            FadesnewObjectGiven(option.interactionObject.Child(Total));
        foreach (var row in fadeMaterials.Skip(2 * challenge - 3).Take(2))
            FadeOutGivenMaterial(row);
    }
}
