/*
 * Takes a new child through three questions, hair, hair colour and skin tone, then shows the
 * finished avatar, saves it and moves on. OnStateEnter builds the scene and starts Create, which
 * awaits its steps in order. Each answer is written to avatarDataObj before the next question,
 * because the next set of preview heads is drawn from it. PlayAudio must run before the matching
 * Ask, since Ask stops the routine kept in narration once there is an answer. A save that is not
 * confirmed ends at the no-internet screen instead of the map.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Backdrops;
using Tembra.Art.Children;
using Tembra.Art.Effects;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Creation;

/// <summary>A new child chooses hair, its colour and a skin tone, meets the avatar, and goes on to the map.</summary>
[ScreenOf(UIState.avatarCreationState)]
public sealed class AvatarCreationState : BaseState
{
    private const int TimeOutMinutes = 2;
    private const float MusicLevel = 0.6f;

    // In seconds.
    private const double SparkleTime = 1;
    /// <summary>
    /// Must outlast a panel's exit: the clouds start within 0.5 seconds and take 0.3 each, so the
    /// last is gone before 0.8.
    /// </summary>
    private const double PanelTime = 1.3;
    private const double FadeOutDelay = 3.2;
    /// <summary>
    /// Counted from the start of FadeOutScreen: 3.2 seconds of waiting plus a fade of 4.5 - 3.2 =
    /// 1.3.
    /// </summary>
    private const double LeaveDelay = 4.5;
    private const double ReminderPause = 10;

    private readonly Image blueGradientImage = new(DressingRoomArt.Sky) { Fit = ImageFit.Stretch };
    private readonly Image fadeInOutPanel = new() { Surface = new Box(Color.White) };
    private AvatarCustomization avatar = null!;
    private AvatarVoice voice = null!;
    private AudioSource bgAudioSource = null!;
    private Routine? narration;

    public override bool IsForChildren => true;

    public override Control? FirstFocus => Owner.GetInChildren<CloudPanel>()?.Find<Control>();

    /// <summary>
    /// Usable only after OnStateEnter has created the avatar.
    /// </summary>
    private AvatarDataObject avatarDataObj => avatar.avatarDataObj;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        (controller.mainCanvas.Visible, controller.footerPanel.Visible, controller.settingsButton.Active) = (
            false,
            false,
            true
        );

        var createdAvatarPanel = new SceneObject("Created Avatar", Owner);
        Setting.Meadow.Build(createdAvatarPanel);
        avatar = AvatarRig.Create(parent: createdAvatarPanel);
        (avatar.Owner.Position, avatar.Owner.Scale) = (new Vector2(0, -3.3f), new Vector2(1.9f));
        // The voice comes after the avatar, because its constructor reads the avatar's mouth and
        // owner.
        voice = new AvatarVoice(Owner, avatar) { Language = AvatarVoice.LanguageOf(dataController.getLoginChild()) };
        bgAudioSource = Owner.Add(new AudioSource { Loop = true });
        bgAudioSource.Play(Music.TreeHouse);

        var sky = new SceneObject("Sky", Owner).Add(
            new Canvas { SortingLayer = SortingLayer.Foreground, Children = [blueGradientImage] }
        );
        // The white panel stays on the page after this fade, as FadeOutScreen brings it back at
        // the end.
        Page.Children = [fadeInOutPanel];
        fadeInOutPanel.Owner.FadeTo(0, SparkleTime / 2);
        StartRoutine(() => Create(sky));
        TimeOutAfter(TimeOutMinutes, PlayingChild.TimeOut);
    }

    public override void OnControlKey() => PageActions.ToggleGear();

    /// <summary>
    /// Set again on each update, so a changed music volume is heard while the track plays.
    /// </summary>
    protected override void OnUpdate() => bgAudioSource.Volume = GameVolume.OfMusic(MusicLevel);

    private async Task Create(Canvas sky)
    {
        await Wait.RealSeconds(1);
        avatarDataObj.CopyFrom(AvatarDataObject.Default());
        PlayAudio(0, AvatarLines.Greeting, AvatarLines.ChooseHair);
        // Hair without colours is left out, since the next question asks for one. A cloud's number
        // is a place in this filtered list, so the style's own Index is what gets stored.
        var styles = Wardrobe.Hair.Where(hair => hair.HasColors).ToList();
        avatarDataObj.AvatarHairstyle = (
            await Ask(sky, "Hair", styles, columns: 5, hair => avatarDataObj.ToOutfit() with { Hairdo = hair.Index })
        ).Index;

        PlayAudio(PanelTime, AvatarLines.ChooseHairColor);
        var color = await Ask(
            sky,
            "Hair color",
            Wardrobe.HairColors,
            columns: 3,
            color => color.On(avatarDataObj.ToOutfit())
        );
        (avatarDataObj.AvatarHairMainColor, avatarDataObj.AvatarHairSubColor) = (color.Main, color.Highlight);

        PlayAudio(PanelTime, AvatarLines.ChooseSkin);
        avatarDataObj.AvatarBodyColor = await Ask(
            sky,
            "Skin",
            Wardrobe.SkinTones,
            columns: 5,
            tone => avatarDataObj.ToOutfit() with { Skin = Color.Hex(tone) }
        );

        await Reveal();
        await SaveAvatarItemSelectedData();
    }

    /// <summary>
    /// Shows one panel and returns the choice behind the tapped cloud. The heads are made in the
    /// order of the choices, so Answer serves directly as an index into them: the third cloud gives
    /// choices[2].
    /// </summary>
    private async Task<T> Ask<T>(
        Canvas sky,
        string kind,
        IReadOnlyList<T> choices,
        int columns,
        Func<T, Outfit> preview
    )
    {
        var panel = sky.Add(
            new CloudPanel(kind, choices.Select(choice => ChildPortrait.Head(preview(choice))), columns)
        );
        panel.Appear();
        await Wait.Until(() => panel.Answer is not null);

        // Ends the reminders but not a line already sounding, which is why Reveal waits for the
        // voice. It has to happen before the next PlayAudio replaces the handle, or the old
        // reminders would go on.
        narration?.Stop();
        controller.PlayOneShotAudio(Sounds.Click, GameVolume.Level);
        controller.PlayOneShotAudio(Sounds.Sparkle, GameVolume.Level);
        await Wait.RealSeconds(SparkleTime);
        panel.Exit();
        await Wait.RealSeconds(PanelTime);
        // Removed only after the exit has had its time, or the clouds would vanish halfway.
        panel.Remove();
        return choices[panel.Answer!.Value];
    }

    private async Task Reveal()
    {
        voice.Lips.IsHandGestureRequired = false;
        // Applies the answers while the sky still covers the avatar, so the default look is not
        // seen.
        avatar.UpdateAvatar();
        // Not awaited: the sky clears while the last line may still be sounding.
        _ = blueGradientImage.Owner.FadeTo(0, 1.5);
        await Wait.While(() => voice.Source.IsPlaying);

        AvatarCapture.Create(avatar, Owner).Active = true;
        await Wait.RealSeconds(1);
        controller.PlayOneShotAudio(Sounds.Bell, GameVolume.Level);
        Fx.Confetti.InFront.PlayAt(Vector2.Zero, scale: 1.4f);
        avatar.Animator.SetTrigger(ChildMoves.Celebrations[0]);
        await Wait.RealSeconds(0.5);
        voice.Lips.IsHandGestureRequired = true;
        voice.PlaySoundAndRenderCaption(AvatarLines.Finished);
    }

    private async Task SaveAvatarItemSelectedData()
    {
        // Read once before the wait, so that the sending and the local copy use the same child id.
        var childId = dataController.play_child_id_login;
        var saved = await AvatarSaving.Save(avatarDataObj, childId);
        DataController.RaiseAppEvent(
            AppEventType.sync_event,
            $"Child Avatar Session  - send {(saved is null ? "failure" : "success")}"
        );
        // Null covers both an error and an answer without avatars. Nothing is stored locally in
        // that case.
        if (saved is null)
        {
            controller.GoToNoInternetState(NoInternetState.UserType.Child);
            return;
        }

        new ChildService().SaveChildAvatarData(saved, childId);
        dataController.play_child_avatar = saved;
        await FadeOutScreen();
        GoToZoneSelection();
    }

    private async Task FadeOutScreen()
    {
        await Wait.RealSeconds(FadeOutDelay);
        await fadeInOutPanel.Owner.FadeTo(1, LeaveDelay - FadeOutDelay);
    }

    private static void GoToZoneSelection() => controller.GoToZoneSelectionState(bypass: true, handAnim: false);

    /// <summary>Speaks the lines one after another, and then the last one again until there is an answer.</summary>
    private void PlayAudio(double delay, params Line[] lines)
    {
        const double breath = 0.25;
        // Each call replaces the handle, so only the latest narration can be stopped through it.
        narration = StartRoutine(async () =>
        {
            await Wait.RealSeconds(delay);
            foreach (var line in lines)
                await Wait.RealSeconds(voice.PlaySoundAndRenderCaption(line) + breath);
            while (true)
            {
                // The line's length is not added here, so reminders start 10 seconds apart, while
                // the first comes 10 seconds after the last line and its breath have ended.
                await Wait.Seconds(ReminderPause);
                voice.PlaySoundAndRenderCaption(lines[^1]);
            }
        });
    }
}
