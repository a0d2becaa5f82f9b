namespace Tembra.Games.Assessment.Game018;

/// <summary>One of the things that are counted before the question. After it, she may point at the group itself.</summary>
public sealed class EEGame18_ReferenceObjectInteraction : GameOption<EEGame18_ChallengeController>
{
    protected override bool TakesTap => Owner.IsActive && (Game.IsCounting || StaticGameValues.CanClickGameOptions);

    protected override void SubmitTap()
    {
        if (Game.IsCounting)
            Game.Count(Owner);
        else
            Game.PointAt(Owner);
    }
}
