using Tembra.Games.Challenge.Sets.Lifts;

namespace Tembra.Games.Challenge.Game572;

public sealed class Override_Game_572_Intro_InteractionManager : LiftHandle;
