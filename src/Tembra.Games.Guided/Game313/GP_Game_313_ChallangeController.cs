namespace Tembra.Games.Guided.Game313;

/// <summary>Two framed cards, with no prompt after a wrong answer in challenge 3.</summary>
public sealed class GP_Game_313_ChallangeController : GuidedController
{
    private const int ChallengeWithoutPrompt = 3;

    public override PlayRules PlayRules => PlayRules.FramedCards;

    public override bool PromptsAfterMistakesIn(int challenge) => challenge != ChallengeWithoutPrompt;
}
