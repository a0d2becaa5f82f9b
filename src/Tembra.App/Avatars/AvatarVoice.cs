using Tembra.Art.Speech;

namespace Tembra.App.Avatars;

/// <summary>The avatar's voice: it speaks one line at a time, with its caption and a moving mouth.</summary>
public sealed class AvatarVoice
{
    public AvatarVoice(SceneObject owner, AvatarCustomization avatar)
    {
        Source = new SceneObject("Character Voice", owner).Add(new AudioSource());
        Lips = avatar.Owner.Add(
            new MouthAndGestureAnim { mouthSprites = avatar.Mouth, characterVoiceAudioSource = Source }
        );
        CaptionRig.Add().Owner.Parent = owner;
    }

    public AudioSource Source { get; }

    public MouthAndGestureAnim Lips { get; }

    public Language Language { get; set; }

    /// <summary>Spanish for a child whose language is 2, and English for anybody else.</summary>
    public static Language LanguageOf(Child? child) => child?.user_language == 2 ? Language.Spanish : Language.English;

    /// <summary>Cuts off the line before, and gives the length of this one in seconds.</summary>
    public float PlaySoundAndRenderCaption(Line line)
    {
        var clip = Voice.Clip(line, Language);
        Source.Play(clip);
        return clip.Length;
    }

    public void StopAvatarDialogue() => Source.Stop();
}
