/*
 * Runs two independent motions: a repeating timer gives the stars new brightness, and the sign's
 * animator is switched on by a question and off by an answer, right or wrong. The scene must
 * supply both the sign, with its animator, and the stars.
 */
namespace Tembra.Games.Challenge.Game1234;

/// <summary>The stars twinkle all through the game, and a wooden sign swings while the child thinks.</summary>
public sealed class StarTwinkle : ChallengeController
{
    private const float MinInclusive = 0.5f;
    private const double FirstTwinkle = 1;
    private const double TwinkleInterval = 0.5;

    public required SceneObject woodenSign;
    public required SceneObject[] star;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public void TwinkleStar()
    {
        // Each star draws its own value from 0.5 up to 1, so they do not pulse together.
        foreach (var one in star)
            one.Picture().Alpha = Chance.Range(MinInclusive, 1);
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        base.CheckForCorrectAnswer(itemSeqId);
        var swing = woodenSign.Require<Animator>();
        swing.Enabled = false;
        swing.Reset();
    }

    protected override void OnQuestionAsked(int challenge) => woodenSign.Require<Animator>().Enabled = true;

    protected override void OnStart()
    {
        Every(TwinkleInterval, TwinkleStar, FirstTwinkle);
        base.OnStart();
    }
}
