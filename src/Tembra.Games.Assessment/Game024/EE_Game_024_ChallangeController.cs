/*
 * Gives right and wrong answers the same feedback, while the scene's timeline calls
 * FadeOutStoneSprite and PlayMonsterDanceAnim at the right moments. Rubble is shown when the rocks
 * break, and hidden and reset when the answer's section has finished.
 */
namespace Tembra.Games.Assessment.Game024;

/// <summary>
/// After any answer the rocks break and feed the monsters. On the fifth opportunity the boulders go too.
/// </summary>
public sealed class EE_Game_024_ChallangeController : CheckUpController
{
    private const int OpportunityOfTheBoulders = 5;
    private const double BoulderFadeTime = 0.35;

    public required SceneObject[] rocksP;
    public required Animator[] RocksParticle;
    public required Animator[] monsters;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    /// <summary>
    /// Left empty because FadeOutStoneSprite fades all the options together, and the rocks must
    /// stay until then.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override Task FollowUp(Answer answer) => PlayFeedback(answer);

    public override void EECorrectAnswerFinished()
    {
        base.EECorrectAnswerFinished();
        SetRubble(shown: false, "Normal");
    }

    public void FadeOutStoneSprite()
    {
        SetRubble(shown: true, "Break");
        // The predicate accepts every option, the chosen one included, so no rock is left whole
        // beside its rubble.
        FadeOptions(_ => true, FadeSpeed, effectManagerInstance.fadeValue);
        if (ChallengeId == OpportunityOfTheBoulders)
            Array.ForEach(rocksP, rock => Fade(rock, 0, BoulderFadeTime));
    }

    public void PlayMonsterDanceAnim() => Array.ForEach(monsters, monster => monster.SetTrigger("Hungry"));

    private void SetRubble(bool shown, string trigger)
    {
        foreach (var rubble in RocksParticle)
        {
            rubble.Owner.Active = shown;
            rubble.SetTrigger(trigger);
        }
    }
}
