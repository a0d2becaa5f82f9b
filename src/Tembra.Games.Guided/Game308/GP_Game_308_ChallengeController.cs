/*
 * Fades the numbers over and beside two hands, and rocks the hinted option, through three counting
 * challenges. The scene's script calls the public methods as signals, and they pick their
 * renderers by ChallengeId or by flags that the script sets just before. The overrides react to
 * play itself: they prepare each challenge, give the hint when it opens and again after a mistake,
 * and clear up when it ends. The numbers should start out unseen, since the methods here only fade
 * them.
 */
namespace Tembra.Games.Guided.Game308;

/// <summary>
/// Three challenges about counting on two hands. The timeline sets phase flags, by which its signals choose the
/// numbers to fade. The right answer of challenge 2 is option 0, and rocks while it waits.
/// </summary>
public sealed class GP_Game_308_ChallengeController : GuidedController
{
    private const int StartWiggle = 1;
    private const int StopWiggle = 2;
    private const double Quick = 0.1;
    private const double Slow = 0.5;

    // The number to count on from, and the circle round it.
    public required SpriteRenderer questionSpriteHolder;
    public required SpriteRenderer question3SpriteHolder;
    public required SpriteRenderer greenCircle;
    public required Sprite[] noInCircles;

    // The numbers over the fingers.
    public required SpriteRenderer[] opp1LeftHandNos;
    public required SpriteRenderer[] opp1RightHandNos;
    public required SpriteRenderer[] opp2LeftHandNos;
    public required SpriteRenderer[] opp2RightHandNos;
    public required SpriteRenderer[] opp3RightHandNos;

    // The numbers on the palms.
    public required SpriteRenderer[] opp2Numbers;
    public required SpriteRenderer[] opp3Numbers;
    public required Sprite[] sprite2ndoption;
    public required Sprite[] sprite3rdoption;

    public required SpriteRenderer[] guidingnos;
    public required Animator rightAns;
    public float rightansRotation;

    public bool Opp1LeftHand { get; set; }
    public bool Opp1RightHand { get; set; }
    public bool Opp2LeftHand { get; set; }
    public bool Opp2RightHand { get; set; }
    public bool Opp3RightHand { get; set; }
    public bool Opp2In { get; set; }
    public bool Opp3In { get; set; }

    public override PlayRules PlayRules { get; } = PlayRules.GuidedJump with { Mouths = Mouths.SecondAfterIntro };

    /// <summary>
    /// Challenge 3 has a holder of its own, which keeps the picture the scene gave it, as
    /// OnChallengeStarting sets only the other one.
    /// </summary>
    private SpriteRenderer Question => ChallengeId == 3 ? question3SpriteHolder : questionSpriteHolder;

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    public void RightAnswerWiggle(int no)
    {
        if (no is not (StartWiggle or StopWiggle))
            return;
        rightAns.Enabled = no == StartWiggle;
        if (no == StopWiggle)
            rightAns.Reset();
    }

    public void FadeInOptions()
    {
        if (ChallengeId == 1)
            return;
        // Until its flag is up, a challenge fades in the circle and the question number;
        // afterwards the same call fades in the options. No method here lowers the flag again.
        if (ChallengeId == 2 ? Opp2In : Opp3In)
            FadeOptions(_ => true, Quick, 1);
        else
            FadeEach([greenCircle, Question], 1, Slow);
    }

    public void FadeinCountingNos()
    {
        if (ChallengeId == 1)
            FadeEach(opp1RightHandNos, 1, Quick);
        else if (ChallengeId == 2)
        {
            // The amounts go in before QuestionHandNosFadeIn shows these renderers, so the child
            // doesn't see them change.
            SetSprites(opp2Numbers, sprite2ndoption);
            FadeEach(opp2LeftHandNos, 1, Quick);
        }
        else
            SetSprites(opp3Numbers, sprite3rdoption);
        FadeEach(guidingnos, 1, Quick);
    }

    /// <summary>
    /// The first raised flag wins, in the order listed, so a caller raises one, calls this and
    /// lowers it again. Were Opp1LeftHand left up, a later call for Opp3RightHand would fade the
    /// first hand of challenge 1 instead. With no flag up, the numbers of challenge 2 go together.
    /// </summary>
    public void FadeOutNumbers() =>
        FadeEach(
            Opp1LeftHand ? opp1LeftHandNos
                : Opp1RightHand ? opp1RightHandNos
                : Opp2LeftHand ? [.. opp2LeftHandNos, .. opp2Numbers]
                : Opp2RightHand ? opp2RightHandNos
                : Opp3RightHand ? opp3RightHandNos
                : [.. opp2LeftHandNos, .. opp2Numbers, .. opp2RightHandNos],
            0,
            Slow
        );

    public void QuestionHandNosFadeIn() =>
        FadeEach(
            ChallengeId switch
            {
                2 => opp2Numbers,
                3 => opp3Numbers,
                _ => [],
            },
            1,
            Quick
        );

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        HintAtAnswer();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Challenges 1 and 2 read entries 0 and 1, so noInCircles needs only two.
        if (challenge != 3)
            questionSpriteHolder.Sprite = noInCircles[challenge - 1];
        OptionObject(0).Rotation = rightansRotation;
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        HintAtAnswer();
    }

    protected override void OnCorrect(Answer answer)
    {
        // Rocking stops first, or the animator could turn the option away from the rotation set
        // next.
        RightAnswerWiggle(StopWiggle);
        OptionObject(0).Rotation = rightansRotation;
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeEach([greenCircle, Question], 0, Slow);
        FadeEach(challenge == 2 ? [.. opp2LeftHandNos, .. opp2Numbers] : opp3RightHandNos, 0, Slow);
    }

    protected override void OnLost(int challenge) => RightAnswerWiggle(StopWiggle);

    private void HintAtAnswer()
    {
        if (ChallengeId == 2)
            RightAnswerWiggle(StartWiggle);
    }

    private static void SetSprites(SpriteRenderer[] numbers, Sprite[] sprites)
    {
        // Zip ends with the shorter array, so a number without a sprite keeps its picture.
        foreach (var (number, sprite) in numbers.Zip(sprites))
            number.Sprite = sprite;
    }
}
