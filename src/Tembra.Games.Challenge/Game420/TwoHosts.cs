namespace Tembra.Games.Challenge.Game420;

/// <summary>Shares the talking out: the host asks, and a friend on a perch tells what has been found out.</summary>
internal static class TwoHosts
{
    public static void JoinedByFriend(this Stage stage)
    {
        var friend = Character.Sovi.Create();
        stage.Rig.LipSync = new Game_420_CharacterAnimator_ForMultipleHost
        {
            MouthOf = speaker => speaker == Speaker.Friend ? friend.Mouth : stage.Cast.Host.Mouth,
        };
        (friend.Owner.Position, friend.Owner.Scale) = (new Vector2(5.65f, 0.4f), new Vector2(0.65f));
        friend.Owner.Add(new HostController());
        stage.Perch(friend.Owner.Position).Reparent(stage.Backdrop);
        stage.Intro.After.Say(new Line("And I will help!", "¡Y yo voy a ayudar!"), Speaker.Friend);
    }

    /// <summary>Has the friend tell what is known now.</summary>
    public static void IsToldByFriend(this Section section, Line fact) =>
        section.Speech.Clear().Say(fact, Speaker.Friend);
}
