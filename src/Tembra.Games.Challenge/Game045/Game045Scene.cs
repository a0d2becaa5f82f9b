/*
 * Builds a word game in which three friends each stand under a sign. Everything hangs on one
 * shared order: places, friends and options match by index, so the right option's index tells
 * which friend dances and sparkles. At the ending each friend holds up the last word found at
 * their place, and words left over go up on poles at the sides.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game045;

/// <summary>At the harbour, three friends hold up words, and the one with the word that was asked for dances.</summary>
public sealed class Game045Scene() : ChallengeScene(45, Setting.Harbour, new SightWords(level: 1))
{
    private const float FriendScale = 0.85f;
    private const float SignAtTheEnd = 2.35f;

    protected override Line Story =>
        new("My friends have made signs with words!", "¡Mis amigos hicieron letreros con palabras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Answers);
        // Three places on one row, from which friends, signs and poles are all measured.
        var feet = Layout.Row(y: -3.7f, width: 9.9f).Places(3, 0);
        Character[] cast = [Character.Zuvo, Character.Borro, Character.Tazlo];
        var friends = cast.Select((character, place) => Friend(stage, character, feet[place])).ToArray();
        stage.Options(
            new()
            {
                On = Cards.Blank(Hue.Orange, 240, 150),
                Size = new(2.9f),
                Layout = Layout.At([.. feet.Select(place => place + new Vector2(0.45f, 4.3f))]),
                Motion = Motions.Sway,
            }
        );
        // One entry per round: the friend at the right option's index. The controller reads it by
        // challenge, so the order of rounds must be kept.
        var holders = stage.Each(round => friends[round.Options.IndexOf(round.Right)]);
        var game = stage.Controller(
            new Game_045_ChallangeController
            {
                sparkle = Fx.StarBurst.Create(),
                correctAnsHost = [.. holders.Select(friend => friend[Joint.Head])],
            }
        );
        foreach (var (place, sign) in feet.Zip(stage.Rounds[0].Options))
        {
            // The pole is shown from the first question on and takes its fade from its sign, so it
            // does not stay behind alone.
            var pole = stage.Prop(Pole, place + new Vector2(0.72f, 0), order: -3).Hidden();
            pole.Add(new FadesWith { Leader = sign.Object.Picture() });
            stage.Rounds[0].Question.Before.Show(pole);
        }
        foreach (var (round, friend) in stage.Rounds.Zip(holders))
            round.Correct.Before.Signal(game.PlaySparkle).Gesture(friend, "Dance");
        // Tapping a friend's body counts as tapping the sign above it.
        foreach (var round in stage.Rounds)
        foreach (var (option, friend) in round.Options.Zip(friends))
            round.AlsoTappedOn(option, friend[Joint.Body].GetInChildren<SpriteRenderer>()!.Owner);
        stage.Ending.Before.Signal(() => HoldUpFoundWords(stage), "hold up what was found");
        // Words that no friend holds at the end. If the answers sat at places 0, 1, 2, 0, 1, the
        // friends hold rounds 4, 5 and 3, and rounds 1 and 2 are left for the two spots below; Zip
        // stops after two.
        var others = stage.Rounds.Except(HeldByFriends(stage).Values);
        foreach (var (round, (pole, sign)) in others.Zip([(-5.6f, -6.05f), (6.1f, 6.65f)]))
        {
            var put = stage.Prop(Pole, new Vector2(pole, feet[0].Y), order: -3).Hidden();
            // The sign is a child of the hidden pole, so both show and rise together.
            stage.Prop(round.Answer, new Vector2(sign, feet[0].Y + 4.3f), SignAtTheEnd, put, order: -2);
            stage.Ending.Before.Show(put).Play(put, Motions.PutUp);
        }
        // The same wave is cued twice, after the intro and before the ending.
        foreach (var friend in friends)
            Steps.Together([stage.Intro.After, stage.Ending.Before]).Gesture(friend, Gestures.Wave);
    }

    private static Sprite Pole =>
        Drawn.Sprite("placard pole", s => s.Bold(Forms.Box(-6, -330, 12, 330, 5), Paints.Timber, 3));

    /// <summary>By place, each friend's last one that was asked for. The host and the child hold up the others.</summary>
    private static Dictionary<int, StagedRound> HeldByFriends(Stage stage) =>
        stage
            .Rounds.GroupBy(round => round.Options.IndexOf(round.Right))
            .ToDictionary(rounds => rounds.Key, rounds => rounds.Last());

    /// <summary>
    /// Runs as a cue in the ending rather than during Build, because it overwrites the last round's
    /// signs, which are needed until then.
    /// </summary>
    private static void HoldUpFoundWords(Stage stage)
    {
        foreach (var (place, found) in HeldByFriends(stage))
        {
            // Alpha is set back to 1 as well, so that a sign that has faded is seen again. A place
            // that was never right keeps its sign as it is.
            var sign = stage.Rounds[^1].Options[place].Object.Picture();
            (sign.Sprite, sign.Alpha) = (found.Answer.Fitted(SignAtTheEnd, SignAtTheEnd), 1);
        }
    }

    private static Rig Friend(Stage stage, Character character, Vector2 feet)
    {
        var friend = character.Create(stage.Play);
        (friend.Owner.Position, friend.Owner.Scale) = (feet, new Vector2(FriendScale));
        return friend;
    }
}
