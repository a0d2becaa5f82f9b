namespace Tembra.Games.Guided.Game484;

// A challenge comes in parts, through which the timeline leads: game mode 0 is a question that is tapped, and modes 1
// to 3 are the slots of an equation. Each part has its own prompt and cues.
public sealed partial class ChallengeController_GP_Game_484
{
    /// <summary>Its equation is filled from left to right, with one number of the bar on offer at a time.</summary>
    public const int SteppedChallenge = 2;

    /// <summary>Its equation is filled in any order, from the whole bar.</summary>
    public const int FreeChallenge = 3;

    public const double SteppedEquationTime = 139.65;
    public const double FreeEquationTime = 219.2;
    public const float Dimmed = 0.3f;

    private const double FadeTime = 0.35;

    private const float targetScale = 1.2f;
    private const double timeToLerp = 0.3;

    /// <summary>By slot: the option that the stepped equation takes.</summary>
    private static readonly int[] _answerDigit = [11, 6, 6];

    /// <summary>By challenge.</summary>
    public required CurrentFadeInOutObjects[] fadeInOutObjectList;

    public required SpriteRenderer[] answerBox;

    private int _currentGameMode;
    private int fadeInOutCounter;
    private int answerBoxCount;
    private SceneObject? _wiggleGameObject;
    private SceneObject? _pulseGameObjectOne;
    private SceneObject? _pulseGameObjectTwo;

    private CurrentFadeInOutObjects Parts => fadeInOutObjectList[ChallengeId - 1];
    private bool IsInEquation => _currentGameMode > 0;

    private int optionVisualCountOne => 2 * Math.Max(0, _currentGameMode - 1);
    private int optionVisualCountTwo => optionVisualCountOne + 1;

    protected override double PromptTime => Parts.challengePromptTime[_currentGameMode];

    public void ChallengeScheduleMethod(Cue cue)
    {
        switch (cue)
        {
            case Cue.Wiggle:
                Wiggles.Rock(_wiggleGameObject = Parts.wiggleObjects, Wiggler.ShakeTime);
                break;
            case Cue.StopWiggle when _wiggleGameObject is not null:
                Wiggles.Stop(_wiggleGameObject);
                break;
            case Cue.PulseOne:
                (_pulseGameObjectOne = Parts.pulseObjects[optionVisualCountOne]).Pulse(true);
                break;
            case Cue.PulseTwo:
                (_pulseGameObjectTwo = Parts.pulseObjects[optionVisualCountTwo]).Pulse(true);
                break;
            case Cue.StopPulseOne:
                _pulseGameObjectOne?.Pulse(false);
                break;
            case Cue.StopPulseTwo:
                _pulseGameObjectTwo?.Pulse(false);
                break;
        }
    }

    /// <summary>Fades the challenge's next group.</summary>
    public void FadeInOut(float opacity)
    {
        foreach (var thing in Parts.fadeInOutGameObjectsList[++fadeInOutCounter].fadeInOutGameObjects)
            Fade(thing, opacity, FadeTime);
    }

    /// <summary>From the question to the equation, or back.</summary>
    public void SwitchGameMode()
    {
        _currentGameMode = IsInEquation ? 0 : 1;
        if (!IsInEquation)
            return;
        (wrongAnsGivenCount, challengeCompleted) = (0, false);
        // Since a lost question nobody has minded whether the child is still there, but now it is her turn again.
        World.Find<GameInactivityController>()?.ShouldTimerWork(true);
        if (ChallengeId != FreeChallenge)
            Array.ForEach(Parts.fadeObjects, thing => Fade(thing, Dimmed, FadeTime));
    }

    /// <summary>Goes on to the part of the second or the third slot.</summary>
    public void UpdateChallengePromptTimeIndex(int index)
    {
        if (index is 1 or 2)
            (_currentGameMode, challengeCompleted) = (index + 1, false);
    }

    /// <summary>Goes to the first or the second equation.</summary>
    public void JumOnTimeLine(int index)
    {
        if (index is 1 or 2)
            JumpToSpecificTime(index == 1 ? SteppedEquationTime : FreeEquationTime);
    }

    public void ActivateBarNumber(int targetCount) =>
        OptionObject(_answerDigit[targetCount]).Require<Collider>().Enabled = true;

    public void Enlarge(SceneObject thing) => thing.ScaleTo(targetScale, timeToLerp);

    public void ResetValue() => (_currentGameMode, answerBoxCount, fadeInOutCounter) = (0, -1, -1);

    /// <summary>Shows the next answer box.</summary>
    public void CorrectAnswerFadeOut() => Fade(answerBox[++answerBoxCount], 1, timeToLerp);

    protected override void OnChallengeStarting(int challenge)
    {
        ResetValue();
        StopCues();
        foreach (var (box, number) in answerBox.Zip(Parts.answerBoxSprite))
            box.Sprite = number;
    }

    private void StopCues()
    {
        foreach (var cue in (Cue[])[Cue.StopWiggle, Cue.StopPulseOne, Cue.StopPulseTwo])
            ChallengeScheduleMethod(cue);
    }
}
