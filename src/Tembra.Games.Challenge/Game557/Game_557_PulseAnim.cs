namespace Tembra.Games.Challenge.Game557;

/// <summary>Snaps back when its time is up.</summary>
public sealed class Game_557_PulseAnim : CurvePulse;
