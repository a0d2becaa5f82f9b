using Tembra.Games.Guided.Game312;

namespace Tembra.Games.Guided.Game313;

/// <summary>The framed cards again, with no prompt after a wrong answer in challenge 3.</summary>
public class GP_Game_313_ChallangeController : GP_Game_312_ChallangeController
{
    private const int ChallengeWithoutPrompt = 3;

    protected override bool PromptsAfterWrongAnswer =>
        base.PromptsAfterWrongAnswer && ChallengeId != ChallengeWithoutPrompt;
}
