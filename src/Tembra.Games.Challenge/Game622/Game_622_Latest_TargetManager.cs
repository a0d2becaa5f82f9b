namespace Tembra.Games.Challenge.Game622;

/// <summary>A slot for one letter.</summary>
public sealed class Game_622_Latest_TargetManager : SlotSensor;
