namespace Tembra.Games.Challenge.Game158;

/// <summary>The traffic light, which shows its next colour at every tap.</summary>
public sealed class Game158_IntroController : TapThroughIntro
{
    public required double[] AnswerJumptTime;

    protected override double[] TaskAnswers => AnswerJumptTime;
}
