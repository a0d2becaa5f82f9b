/*
 * Answers a wrong pick by sending that duck under water and bringing it up again, while the base
 * class judges the answer as usual. Both triggers need an Animator on the option, which the scene
 * adds along with the matching clips.
 */
namespace Tembra.Games.Guided.Game113;

/// <summary>The options are ducks, each bobbing at its own pace. A wrong one dives, and comes up again.</summary>
public sealed class GP113_ChallengeController : ChallengeController
{
    public const string Dive = "fadeOutDuck";
    public const string Surface = "fadeInDuck";
    private const double DiveTime = 1.8;
    private const float Slowest = 0.9f;
    private const float Fastest = 1.1f;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!tempIsCorrect)
        {
            var duck = OptionObject(itemSeqId).Require<Animator>();
            duck.SetTrigger(Dive);
            // The scene's dive clip lasts 0.5 seconds and holds its end, so the duck stays hidden
            // for about 1.3 seconds.
            After(DiveTime, () => duck.SetTrigger(Surface));
        }
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var option in challengeInfoHolder[0].optionInfoHolder)
            option.interactionObject.Require<Animator>().Speed = Chance.Range(Slowest, Fastest);
    }
}
