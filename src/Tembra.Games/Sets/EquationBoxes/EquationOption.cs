namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>A number that can be used in any box. Let go beside them, it goes in a poof, which is its first child.</summary>
public abstract class EquationOption : GameOption<EquationController>
{
    private const double FadeTime = 0.1;
    private const double PoofTime = 0.3;

    /// <summary>Whether the first child of its parent is shown while it is carried, or else while it is not.</summary>
    public abstract bool ShowsCompanionWhenCarried { get; }

    protected override void PickUp()
    {
        base.PickUp();
        ShowCompanion(isCarried: true);
    }

    protected override void PlayPickUpSound() => audioManagerInstance.PlayAudioClip(Game.optionClickAudio);

    protected override bool CountsAsDropZone(SceneObject other) => Option?.IndexOfTarget(other) >= 0;

    protected override void Drop(SceneObject? zone) =>
        Run(async () =>
        {
            await (zone is null ? Vanish() : Game.setEquationBeforeAnswerCheck(Owner, zone, sequanceId));
            ShowCompanion(isCarried: false);
        });

    private void ShowCompanion(bool isCarried) =>
        Owner.Parent!.Children[0].Active = isCarried == ShowsCompanionWhenCarried;

    private async Task Vanish()
    {
        Owner.Children[0].Active = true;
        Game.playPoofAudio();
        Game.Fade(Owner, 0, FadeTime);
        await Delay(PoofTime);
        effectManagerInstance.PutDown(Owner);
        (Owner.Children[0].Active, Owner.Picture().Alpha) = (false, 1);
        Game.ResetVerablesAfterDragDrop();
    }
}
