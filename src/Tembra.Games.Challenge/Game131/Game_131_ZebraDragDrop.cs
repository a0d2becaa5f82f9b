using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game131;

/// <summary>
/// Picking up a zebra silences the host, but not while the question is being asked. The pond has room for as many as are
/// to swim, since those on the bank are what is counted.
/// </summary>
public sealed class Game_131_ZebraDragDrop : PondZebra<Game_131_ZebraManager>
{
    protected override bool SilencesHost => !managerInstance.isShowingOptions;

    protected override bool Deliver() => (isInPOND || !managerInstance.IsShort(0)) && base.Deliver();
}
