using Tembra.Games.Sets.Divers;

namespace Tembra.Games.Challenge.Game031;

/// <summary>The avatar is dressed for a dive; the rules are the usual ones.</summary>
public sealed class Game_031_OverrideScript : DressedAvatarController;
