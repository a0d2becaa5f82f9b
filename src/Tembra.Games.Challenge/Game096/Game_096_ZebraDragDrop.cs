using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game096;

/// <summary>Picking up any zebra silences the host.</summary>
public sealed class Game_096_ZebraDragDrop : PondZebra<Game_096_ZebraManager>;
