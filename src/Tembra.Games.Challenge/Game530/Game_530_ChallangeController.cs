using Tembra.Games.Challenge.Sets.WordBoxes;

namespace Tembra.Games.Challenge.Game530;

/// <summary>
/// The host has a prompt of its own, a wrong answer sounds twice as loud, and the right one fades in its poof.
/// </summary>
public sealed class Game_530_ChallangeController : WordBoxController
{
    private const double VanishTime = 0.35;

    public override PlayRules PlayRules { get; } = WordBoxRules with { WrongSwings = true };

    public override void FadeOutAnswerChoices()
    {
        base.FadeOutAnswerChoices();
        Fade(OptionObject(ansId), 0, VanishTime);
    }

    protected override void AnswerHostTap() => PlayHostCharacterPrompt();

    protected override void OnWrong(Answer answer) => PlayWrongSound(answer);
}
