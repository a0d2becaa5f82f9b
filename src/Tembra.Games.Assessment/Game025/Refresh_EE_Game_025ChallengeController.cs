using Tembra.Games.Assessment.Sets.Bathing;

namespace Tembra.Games.Assessment.Game025;

/// <summary>The zebra game whose herd starts running by itself with every opportunity but the first.</summary>
public sealed class Refresh_EE_Game_025ChallengeController : ZebraBathController
{
    protected override void OnHerdShown()
    {
        if (ChallengeId > 1)
            RunZebra();
    }
}

public sealed class Refresh_EE_Game_025InteractionManager : ZebraBathOption;
