namespace Tembra.Games.Guided.Game565;

/// <summary>
/// The question plays on into its prompt, while taps are taken already. It is the whole frames that rock.
/// </summary>
public sealed class Override_GP_Game_565_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Reward,
            HintedOption = 0,
            HintMoments = HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer,
            QuestionRunsOn = true,
            RevealTime = 0.8,
        };
}
