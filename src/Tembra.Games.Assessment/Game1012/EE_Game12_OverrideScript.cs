namespace Tembra.Games.Assessment.Game1012;

/// <summary>A frame of one unit is stretched round the tapped option.</summary>
public sealed class EE_Game12_OverrideScript : CheckUpController
{
    protected override void OnAnswer(Answer answer)
    {
        var (frame, box) = (MarkOf(answer.Option)!, answer.Object.Require<BoxCollider>());
        (frame.LocalPosition, frame.Scale, frame.Active) = (box.Offset, box.Size, true);
    }
}
