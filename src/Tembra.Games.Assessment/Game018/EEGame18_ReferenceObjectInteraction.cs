namespace Tembra.Games.Assessment.Game018;

/// <summary>One of the things that are counted before the question.</summary>
public sealed class EEGame18_ReferenceObjectInteraction : GameOption<EEGame18_ChallengeController>
{
    protected override bool TakesTap => Owner.IsActive && Game.IsCounting;

    protected override void SubmitTap() => Game.Count(Owner);
}
