using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game131;

/// <summary>Picking up a zebra silences the host, but not while the question is being asked.</summary>
public sealed class Game_131_ZebraDragDrop : PondZebra<Game_131_ZebraManager>
{
    protected override bool SilencesHost => !managerInstance.isShowingOptions;
}
