using Tembra.Games.Challenge.Sets.Lifts;

namespace Tembra.Games.Challenge.Game575;

/// <summary>The magnet, which is lowered into the cart.</summary>
public sealed class Override_Game_575_Intro_InteractionManager : LiftHandle;
