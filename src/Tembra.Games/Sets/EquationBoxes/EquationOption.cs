namespace Tembra.Games.Sets.EquationBoxes;

/// <summary>A number that can be used in any box. Let go beside them, it goes in a poof.</summary>
public abstract class EquationOption : GameOption<EquationController>
{
    /// <summary>The part of its parent that marks its place.</summary>
    public const string Companion = "Companion";

    /// <summary>The part of its parent that shows it faintly.</summary>
    public const string Print = "Print";

    private const double FadeTime = 0.1;
    private const double PoofTime = 0.3;

    /// <summary>Whether its companion is shown while it is carried, or else while it is not.</summary>
    public abstract bool ShowsCompanionWhenCarried { get; }

    private SceneObject Poof => Owner.Part(Fx.Poof.Name);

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
        Owner.Parent!.Part(Companion).Active = isCarried == ShowsCompanionWhenCarried;

    private async Task Vanish()
    {
        Poof.Active = true;
        Game.playPoofAudio();
        Game.Fade(Owner, 0, FadeTime);
        await Delay(PoofTime);
        effectManagerInstance.PutDown(Owner);
        (Poof.Active, Owner.Picture().Alpha) = (false, 1);
        Game.AcceptOptionInput();
    }
}
