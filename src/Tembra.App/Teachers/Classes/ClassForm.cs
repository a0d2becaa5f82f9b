using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>The fields with which a class is created or edited, beside the class as children will see it.</summary>
internal sealed class ClassForm
{
    public const string NoName = "Please enter a name for your class";

    private const int LongestName = 40;
    private const int LargestClass = 40;

    public readonly ListBox<School> dropdownSchool = new(school => school.school_name) { Placeholder = "No school" };
    public readonly TextBox className = new();
    public readonly ListBox<Curriculum> dropdownCurriculum;

    private readonly ListBox<string> dropdownNoOfChilds = new(number => number);
    private readonly Label classTxt = new("", TypeScale.Heading.Centered()) { MaxLines = 3 };
    private readonly ClassPictureStrip strip;
    private readonly FormField name;
    private readonly FormField size;
    private readonly Teacher account;
    private readonly ClassRoom stored;
    private string filled;

    /// <param name="stored">The class as it is now. It is only read.</param>
    /// <param name="asksForCurriculum">
    /// Whether a class without a curriculum starts with none, instead of the first.
    /// </param>
    public ClassForm(Teacher account, ClassRoom stored, bool asksForCurriculum = false)
    {
        (this.account, this.stored) = (account, stored);
        var classPhoto = new PhotoColumn(StandIns.Class, classTxt);
        strip = new ClassPictureStrip(picture => classPhoto.Picture = picture);
        dropdownCurriculum = new(curriculum => curriculum.name)
        {
            StartsEmpty = asksForCurriculum,
            Placeholder = "Choose a curriculum",
        };
        (name, size) = (new("Class name", className), new("Expected number of children", dropdownNoOfChilds));
        className.Changed += text => classTxt.Text = text.Collapsed();
        dropdownSchool.Changed = _ => OfferPictures();
        var fields = new Column
        {
            Gap = Space.Medium,
            Children =
            [
                new FormField("School", dropdownSchool),
                name,
                Layout.Pair(size, new FormField("Curriculum", dropdownCurriculum)),
                strip,
            ],
        };
        Card = Layout.FormCard(fields, classPhoto);
        AttachDataUI_CreateClass();
        filled = Json.Serialize(ToRecord());
    }

    public Card Card { get; }

    /// <summary>Whether it would save anything else than it was opened with.</summary>
    public bool HasChanges => Json.Serialize(ToRecord()) != filled;

    private bool IsNew => stored.classroom_id < 1;

    /// <summary>A class stays in its school, even one that the adult's record does not list.</summary>
    private int SchoolId => IsNew ? dropdownSchool.Chosen?.school_id ?? account.school_id : stored.class_school_id;

    /// <summary>The class as the form has it now, in a record of its own.</summary>
    public ClassRoom ToRecord()
    {
        var room = Json.Copy(stored);
        room.name = IsNew ? className.Text : className.Text.Collapsed();
        room.class_school_id = SchoolId;
        room.children = size.Visible ? dropdownNoOfChilds.Value + 1 : stored.children;
        room.curriculum_id = dropdownCurriculum.Chosen?.id ?? -1;
        room.classroom_image_id = strip.Chosen?.id ?? stored.classroom_image_id;
        return room;
    }

    /// <summary>Leaves only the curriculum and the picture to be changed.</summary>
    public void ChangesForRosterPartner()
    {
        className.Interactable = size.Visible = false;
        filled = Json.Serialize(ToRecord());
    }

    /// <param name="incomplete">What to say when there is no curriculum to send.</param>
    public bool Check(string incomplete)
    {
        var length = className.Text.Collapsed().Length;
        if (length == 0)
            Prompts.Refuse(name, NoName);
        else if (length > LongestName && className.Interactable)
            Prompts.Refuse(name, $" Class name is too long (maximum is {LongestName} characters)");
        else if (dropdownCurriculum.Chosen is null)
            Prompts.Tell("", incomplete);
        else
            return true;
        return false;
    }

    private void AttachDataUI_CreateClass()
    {
        className.Text = stored.name;
        dropdownSchool.Offer(
            account
                .getAllSchoolsWithClassNochild(showEmptySchools: true)
                ?.Where(school => IsNew || school.school_id == SchoolId)
                ?? [],
            school => school.school_id == stored.class_school_id
        );
        dropdownNoOfChilds.Offer(
            Enumerable.Range(1, Math.Max(LargestClass, stored.children)).Select(number => $"{number}"),
            number => number == $"{stored.children}"
        );
        dropdownCurriculum.Offer(
            dataController.masterClassCollection?.classroomCurriculum.Where(curriculum => curriculum.name != "") ?? [],
            curriculum => curriculum.id == stored.curriculum_id
        );
        OfferPictures();
    }

    private void OfferPictures() =>
        strip._attachClassroomImage(account.getClassroomForSchool(SchoolId), stored.classroom_image_id);
}
