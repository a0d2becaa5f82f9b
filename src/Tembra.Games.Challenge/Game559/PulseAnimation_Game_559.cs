namespace Tembra.Games.Challenge.Game559;

/// <summary>Snaps back when its time is up.</summary>
public sealed class PulseAnimation_Game_559 : CurvePulse;
