namespace Tomoshibi;

/// <summary>Titles and texts of notices and dialogs, with placeholders.</summary>
public sealed class MstMessage : MasterTable<MstMessage, MstMessage.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int errCode;
        public string msgName = "";
        public string title = "";
        public string message = ""; // with "#{Count}", "#{Name}" and "\n" in it
    }
}

/// <summary>Texts of the notifications on the device, one set a speaker.</summary>
public sealed class MstLocalnotification : MasterTable<MstLocalnotification, MstLocalnotification.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public string msgApRecovery = "";
        public string msgBpRecovery = "";
        public string msgExpeditionReturn = "";
    }
}
