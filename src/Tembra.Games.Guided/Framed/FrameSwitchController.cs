namespace Tembra.Games.Guided.Framed;

/// <summary>A hand-led game in which every mistake counts once, so that the third gives its challenge up, penalised or not.</summary>
public abstract class FrameSwitchController : RevealingController
{
    protected override Sprite? RightFrame => null;
    public override PlayRules PlayRules => PlayRules.HandLedOnce;
    protected override bool AnswerStopsWiggle => false;

    protected override void CountWrongAnswer()
    {
        wrongAnsGivenCount++;
        wrongSelectedOnce |= Challenge.guidedPracticeData.incorrectAnswerHasPenlty;
    }
}
