namespace Tembra.Games.Guided.Game184;

/// <summary>A fish. It cannot be tapped while it keeps away.</summary>
public sealed class FishInteraction : GameOption<Game_GP_184_ChallengeController>
{
    protected override bool TakesTap => base.TakesTap && !(Game.firstOpp && Option is { IsCorrect: false });
}
